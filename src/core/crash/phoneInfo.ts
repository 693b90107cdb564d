/*
 * Adds the phone's memory and network state to a crash event. Both functions change the event in
 * place and return nothing, so the caller must await them before it passes the event on.
 */
import type { CrashEvent } from '@/core/platform/crash-reporter';
import { getMemory } from '@/core/platform/device';
import { getNetworkState } from '@/core/platform/network';

export async function setDeviceInfo(event: CrashEvent) {
  const { total, usedByApp } = await getMemory();
  const device = { ...event.contexts?.device, memory_size: total, free_memory: total - usedByApp };
  event.contexts = { ...event.contexts, device };
}

export async function setNetworkInfo(event: CrashEvent) {
  const { isReachable, type } = await getNetworkState();
  // Existing network fields stay unless they have the same name. Unknown reachability becomes
  // null, since JSON would drop undefined.
  const network = { ...(event.extra?.network as object), online: isReachable ?? null, network_type: type };
  event.extra = { ...event.extra, network };
}

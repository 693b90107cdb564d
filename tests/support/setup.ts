// Facilities that the phone's runtime has and a test's page lacks.

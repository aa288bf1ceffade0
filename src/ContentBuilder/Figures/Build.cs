namespace ContentBuilder.Figures;

internal enum Build { Slime, Mushroom, Imp, Golem, Ghost, Cactus }

namespace ContentBuilder.Figures.Heroes;

/// <summary>Clothes of the body. Sleeves, trousers and shoes are chosen apart.</summary>
internal enum Suit { Tunic, Vest, Armour, Robe, Apron, Coat, Dungarees, Raincoat, Sailor, Uniform, Frills, Tin, Leaves, Wax, Tub, Gown, Livery, Fur, Tower, Smock, Shawl, Pyjamas, Petals }

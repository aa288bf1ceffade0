namespace Game.Stories;

/// <summary>How fast a story is told. Its names are what the player reads on the key.</summary>
public enum PlaySpeed
{
    x1 = 1,
    x2 = 2,
    x3 = 3,
    x5 = 5,
}

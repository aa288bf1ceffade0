namespace QvCore.Puzzle.Common;

/// <summary>What a kind of block does and what befalls it.</summary>
[Flags]
public enum BlockTraits
{
    None = 0,
    /// <summary>Vanishes in a line with blocks of its colour. Such a kind has one of the five colours.</summary>
    Matches = 1 << 0,
    /// <summary>Two that are swapped into each other make one great effect.</summary>
    Merges = 1 << 1,
    FiresOnTap = 1 << 2,
    FiresOnSwap = 1 << 3,
    /// <summary>Stays in its cell while others rise.</summary>
    StandsStill = 1 << 4,
    /// <summary>Has no hit points: neither matches nor special blocks hurt it.</summary>
    Unbreakable = 1 << 5,
    /// <summary>The end of a block beside it damages it; a box may ask for a colour.</summary>
    BreaksBesideMatch = 1 << 6,
    /// <summary>Is registered with the blocks that act or count in every turn.</summary>
    UsesTurns = 1 << 7,
    /// <summary>Leaves the board when its turns are over.</summary>
    EndsByTurns = 1 << 8,
    /// <summary>Does not count the turn in which it came.</summary>
    SkipsFirstTurn = 1 << 9,
    /// <summary>Shows an animation when it acts, and acts in turn zero too.</summary>
    Strikes = 1 << 10,
    /// <summary>Acts as soon as a hero's skill has put it there.</summary>
    StrikesWhenPlaced = 1 << 11,
    /// <summary>Every hit and every match beside it turns it by a quarter.</summary>
    Rotates = 1 << 12,
    /// <summary>Takes a neighbour in every turn in which it was not hit.</summary>
    Spreads = 1 << 13,
    LeavesAtTop = 1 << 14,
    /// <summary>Leaves a random special block when it breaks.</summary>
    LeavesSpecial = 1 << 15,
    /// <summary>Its end above the weak point of the season's boss counts as a hit there.</summary>
    HitsWeakPoint = 1 << 16,
}

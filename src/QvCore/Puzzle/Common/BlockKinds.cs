/*
 * Builds one row for each kind of block when the class is first used, and answers every later
 * question from that array. Describe holds the content of the table; Of goes from a kind to its
 * row by position, and Find goes from a map's word back to the kind. Both directions rest on a
 * kind's number being its row's index, so the numbers of the kinds must run from 0 without gaps or
 * doubles. The rows are shared and do not change after that.
 */
using static QvCore.Puzzle.Common.BlockTraits;
using ClipName = QvCore.Puzzle.Common.QVIngameSoundSystem.ClipName;

namespace QvCore.Puzzle.Common;

/// <summary>The rules' table of all kinds of blocks. What shows them is the client's table, BlockFaces.</summary>
public static class BlockKinds
{
    /// <summary>
    /// Special blocks and the bag take Matches alone, so their end does not count at the weak
    /// point. A trait added here also reaches CountsDown.
    /// </summary>
    private const BlockTraits Plain = Matches | HitsWeakPoint;
    private const BlockTraits CountsDown = Plain | UsesTurns | EndsByTurns | SkipsFirstTurn;
    /// <summary>
    /// EndsByTurns is left out because the turret has no such end; the cannon adds it for itself.
    /// </summary>
    private const BlockTraits Gun = Unbreakable | UsesTurns | Strikes;
    private const BlockTraits HeroesGun = Gun | EndsByTurns | StrikesWhenPlaced;

    /// <summary>
    /// GetValues sorts by number, which puts each kind at its own index. Describe runs here for all
    /// kinds, so one that it cannot describe makes the first use of the class fail.
    /// </summary>
    private static readonly BlockKind[] Rows = [.. Enum.GetValues<BlockTypeExt>().Select(Describe)];

    /// <summary>The row of a kind; a number without a kind is none.</summary>
    public static BlockKind Of(BlockTypeExt kind) => (uint)kind < (uint)Rows.Length ? Rows[(int)kind] : Rows[(int)BlockTypeExt.None];

    /// <returns>Null when no kind has this word.</returns>
    public static BlockTypeExt? Find(string mapWord)
    {
        // Case counts, and the first match wins, so each word may stand in one row only. The empty
        // word is a word too: it finds Normal, while rows with null are passed over.
        int index = Array.FindIndex(Rows, row => row.MapWord == mapWord);
        return index < 0 ? null : (BlockTypeExt)index;
    }

    /// <summary>
    /// There is no arm for the rest: a new kind needs its own, or the switch throws. What an arm
    /// leaves out falls back to one hit point, no turns and no common sound, so only kinds with a
    /// MaxHp above 1, such as the stone with 3, are sturdy.
    /// </summary>
    private static BlockKind Describe(BlockTypeExt kind) => kind switch
    {
        BlockTypeExt.None or BlockTypeExt.Random01 or BlockTypeExt.MaxCount => new(null, BlockTraits.None, MaxHp: 0),
        BlockTypeExt.Normal => new("", Plain),
        BlockTypeExt.Horizontal => new("-", Matches | Merges | FiresOnTap | FiresOnSwap),
        BlockTypeExt.Vertical => new("|", Matches | Merges | FiresOnTap | FiresOnSwap),
        BlockTypeExt.ColorGem => new("*", Plain | Merges | FiresOnTap),
        BlockTypeExt.Missile => new("^", Matches | Merges | FiresOnTap | FiresOnSwap),
        BlockTypeExt.VenakaVertical or BlockTypeExt.VenakaHorizontal => new(null, Matches | FiresOnTap),
        BlockTypeExt.DevilArrow => new(null, BlockTraits.None),
        BlockTypeExt.Reinforced => new(null, Plain),
        BlockTypeExt.Witch or BlockTypeExt.Soldier => new(null, Plain | UsesTurns | Strikes),

        BlockTypeExt.Magicbook => new("book", Plain | UsesTurns, BreakSound: ClipName.BLOCK_MAGICBOOK_BROKE),
        BlockTypeExt.ButterFly => new("fly", Plain | LeavesAtTop, BreakSound: ClipName.BLOCK_BUTTERFLY_BROKE),
        BlockTypeExt.Egg => new("egg", Plain | LeavesAtTop),
        BlockTypeExt.ColorBomb => new("bomb", CountsDown, Turns: 3),
        BlockTypeExt.ColorClown => new("clown", CountsDown, Turns: 3),
        BlockTypeExt.ColorBerry => new("berry", CountsDown, Turns: 3, BreakSound: ClipName.BLOCK_FRUIT_BROKE_0),

        BlockTypeExt.SongPyeon => new("cake", Plain),
        BlockTypeExt.Pumpkin => new("pumpkin", Plain),
        BlockTypeExt.Bible => new("hymn", Plain | UsesTurns),
        BlockTypeExt.Poison => new("flask", Plain, BreakSound: ClipName.BlockPoisonBroke),
        BlockTypeExt.Charm => new("charm", Plain, BreakSound: ClipName.BlockCharmBroke),
        BlockTypeExt.Supplies => new("supplies", Plain, BreakSound: ClipName.BlockSuppliesBroke),
        BlockTypeExt.Bag => new("bag", Matches | LeavesSpecial),

        BlockTypeExt.Stone => new("stone", BreaksBesideMatch, MaxHp: 3, BreakSound: ClipName.BLOCK_STONE_BROKE),
        BlockTypeExt.Box => new("box", BreaksBesideMatch | StandsStill, MaxHp: 5),
        BlockTypeExt.Oak => new("oak", BreaksBesideMatch | LeavesSpecial, MaxHp: 2, BreakSound: ClipName.BLOCK_OAK_BROKE),
        BlockTypeExt.Swamp => new("swamp", BreaksBesideMatch | StandsStill | Spreads, MaxHp: 2, BreakSound: ClipName.BLOCK_SWAMP_BROKE),

        BlockTypeExt.EnemyCanon => new("cannon", Gun | EndsByTurns, Turns: 4),
        BlockTypeExt.RotatingCanon => new("turret", Gun | Rotates),
        BlockTypeExt.Special_EnhancedGatling => new(null, HeroesGun, Turns: 4),
        BlockTypeExt.Special_Cannon or BlockTypeExt.Special_OldCannon or BlockTypeExt.Special_Gatling or BlockTypeExt.Special_SnowGatling =>
            new(null, HeroesGun),
    };
}

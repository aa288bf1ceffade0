/*
 * Turns one word of a map's text into a MapBlock. Read splits the word at the plus, answers the
 * empty and the unusable cell itself, and passes the rest to ReadBlock and, for a cover, on to
 * Cover. Both cut off a closing digit with SplitDigit and check it with InRange. No state is kept,
 * and X and Y stay 0 until PuzzleMapReader sets them for a cell on the board. Faults leave as
 * FormatException, to which the reader adds file and line.
 */
using QvCore.Puzzle.Ingame;

namespace QvCore.Puzzle.Maps;

/// <summary>The word for one block of a map: a colour letter, a kind, a digit, and a cover behind a plus, such as R, stone2 or Bbomb+web.</summary>
internal static class MapNotation
{
    /// <summary>
    /// A rotating cannon stores its direction as 0 to 3 quarter turns.
    /// </summary>
    private const int LastQuarterTurn = 3;

    /// <summary>
    /// One letter serves two purposes: it is the block's own colour for a kind that matches, and
    /// the colour that opens it for a box.
    /// </summary>
    private static readonly (char Letter, BlockType Type, BlockDamagedByAroundType OpensBox)[] Colors =
    [
        ('R', BlockType.Red, BlockDamagedByAroundType.ColorRed),
        ('G', BlockType.Green, BlockDamagedByAroundType.ColorGreen),
        ('B', BlockType.Blue, BlockDamagedByAroundType.ColorBlue),
        ('Y', BlockType.Yellow, BlockDamagedByAroundType.ColorYellow),
        ('P', BlockType.Purple, BlockDamagedByAroundType.ColorPurple),
    ];

    /// <exception cref="FormatException">The word is no block; the message says what is wrong with it.</exception>
    public static MapBlock Read(string word) => word.Split('+') switch
    {
        ["."] => new MapBlock { Type = BlockType.Empty, ExtType = BlockTypeExt.None },
        ["x"] => new MapBlock { Type = BlockType.Unusable, ExtType = BlockTypeExt.None },
        [var block] => ReadBlock(block),
        ["." or "x" or "", _] => throw new FormatException($"The cover of '{word}' needs a block under it, such as R+web."),
        [var block, var cover] => Cover(ReadBlock(block), cover),
        _ => throw new FormatException($"'{word}' has more than one cover."),
    };

    /// <summary>
    /// The word must have at least one character. The reader drops empty entries, and Read refuses
    /// a plus with nothing before it.
    /// </summary>
    private static MapBlock ReadBlock(string word)
    {
        // The colour letter is taken off before the name is looked up, so Bbomb becomes blue and
        // "bomb". The comparison is case-sensitive, which keeps a small b at the start of a kind's
        // name from counting as blue.
        int color = Array.FindIndex(Colors, entry => entry.Letter == word[0]);
        (string name, int? digit) = SplitDigit(color < 0 ? word : word[1..]);
        BlockTypeExt kind = BlockKinds.Find(name) ?? throw new FormatException($"'{word}' is no block. README.md beside the maps lists them.");
        if (QV3MBlockUtil.IsMatchExtType(kind))
        {
            if (color < 0) throw new FormatException($"'{word}' needs a colour in front: R, G, B, Y or P.");
            if (digit != null) throw new FormatException($"'{word}' takes no number.");
            return new MapBlock { Type = Colors[color].Type, ExtType = kind };
        }

        // From here on the kind does not match by colour. A box is the exception that may carry a
        // letter, because there it selects dmgType.
        if (color >= 0 && kind != BlockTypeExt.Box) throw new FormatException($"'{word}' takes no colour.");

        var block = new MapBlock { Type = BlockType.Gimmick, ExtType = kind };
        // The digit is a rotation here, not hit points, so it goes to Value02, may be 0, and HP
        // keeps its default of 1.
        if (kind == BlockTypeExt.RotatingCanon) return block with { Value02 = InRange(word, digit ?? 0, 0, LastQuarterTurn) };
        if (kind == BlockTypeExt.Box) block = block with { dmgType = color < 0 ? BlockDamagedByAroundType.AnyBlock : Colors[color].OpensBox };

        // Without a digit a block has one hit point. With one, stone2 gets HP 2, provided that the
        // kind's maximum allows it; 0 is refused.
        return block with { HP = InRange(word, digit ?? 1, 1, QV3MBlockUtil.GetMaxHpValueBlock(kind)) };
    }

    /// <summary>
    /// Keeps the block as it is and adds the cover with hit points of its own, so R+web2 would set
    /// PropHP to 2 and leave HP at 1.
    /// </summary>
    private static MapBlock Cover(MapBlock block, string word)
    {
        (string name, int? digit) = SplitDigit(word);
        BlockCoveredType cover = name switch
        {
            "web" => BlockCoveredType.SpiderWeb,
            "chain" => BlockCoveredType.Chain,
            "lock" => BlockCoveredType.ChainUnbroken,
            _ => throw new FormatException($"'{word}' is no cover. There are web, chain and lock."),
        };
        return block with { coveredType = cover, PropHP = InRange(word, digit ?? 1, 1, QV3MBlockUtil.GetMaxHPPropertyBlock(cover)) };
    }

    /// <summary>
    /// Takes one digit at most: stone12 splits into "stone1" and 2. Null means that no digit was
    /// written, which callers must tell apart from a written 0.
    /// </summary>
    private static (string Name, int? Digit) SplitDigit(string word) =>
        word.Length > 0 && char.IsAsciiDigit(word[^1]) ? (word[..^1], word[^1] - '0') : (word, null);

    private static int InRange(string word, int value, int min, int max) =>
        value >= min && value <= max ? value : throw new FormatException($"The number of '{word}' must be from {min} to {max}.");
}

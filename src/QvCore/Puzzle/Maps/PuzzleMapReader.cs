/*
 * Builds a PuzzleMapData from a map's text in one pass. Read creates a reader for this one text
 * and hands each line, stripped of its comment and cut into words, to ReadLine, which tells queue
 * and repeat lines from board rows. Rows gather in _cells while _height counts them; the other
 * lines go straight into _map, so they may stand before, between or after the rows. Finish then
 * checks the height and moves the cells into the map. The first fault ends the reading.
 */
using System.Globalization;
using QvCore.Puzzle.Ingame;

namespace QvCore.Puzzle.Maps;

/// <summary>Reads the text that designers draw boards in; content/Maps/README.md describes it.</summary>
public sealed class PuzzleMapReader
{
    private const int MinSide = 3;

    private readonly PuzzleMapData _map = new();
    /// <summary>
    /// Row by row from the top, the order that PuzzleMapData.Blocks expects.
    /// </summary>
    private readonly List<MapBlock> _cells = [];
    /// <summary>
    /// Set by the first row; later rows must have the same length.
    /// </summary>
    private int _width;
    /// <summary>
    /// The rows read so far, and therefore also the Y of the next row.
    /// </summary>
    private int _height;

    private PuzzleMapReader()
    {
    }

    /// <param name="file">The name that a fault is reported under.</param>
    /// <param name="text">The whole file.</param>
    /// <exception cref="PuzzleMapException">The text is no map.</exception>
    public static PuzzleMapData Read(string file, string text)
    {
        var reader = new PuzzleMapReader();
        // Declared outside the try so that the catch can still report it. It counts from 1, and a
        // fault found by Finish carries the number of the last line left after trimming.
        int number = 0;
        try
        {
            foreach (string line in text.TrimEnd().Split('\n'))
            {
                number++;
                // A blank line or one with only a comment yields no words but still counts as a
                // line. Listing '\r' as a separator keeps Windows line ends out of the last word.
                reader.ReadLine(line.Split('#')[0].Split([' ', '\t', '\r'], StringSplitOptions.RemoveEmptyEntries));
            }

            return reader.Finish();
        }
        catch (FormatException fault)
        {
            throw new PuzzleMapException(file, number, fault.Message);
        }
    }

    private void ReadLine(string[] words)
    {
        // The order matters: the complete "every" form must come before the general one, which
        // only explains the syntax. Whatever starts with neither keyword is read as a row, so a
        // misspelled keyword is reported as a bad block.
        switch (words)
        {
            case []:
                break;

            case ["queue", .. var blocks]:
                // Several queue lines add up, in the order of the text.
                _map.FixGenQ.AddRange(ReadEntering(blocks));
                break;

            case ["every", var turns, "turns", var amount, "of", .. var blocks]:
                // A list that is not null marks an earlier 'every' line. This works because
                // ReadEntering refuses an empty list of words.
                if (_map.RepeatBlockList != null) throw new FormatException("A map has one 'every' line at most.");
                _map.RepeatTurn = ReadCount(turns);
                _map.RepeatCreateAmount = ReadCount(amount);
                _map.RepeatBlockList = ReadEntering(blocks);
                break;

            case ["every", ..]:
                throw new FormatException("Write it like this: every 3 turns 1 of Rbomb Bbomb");

            default:
                ReadRow(words);
                break;
        }
    }

    private static List<MapBlock> ReadEntering(string[] words)
    {
        if (words.Length == 0) throw new FormatException("Name at least one block.");

        var blocks = new List<MapBlock>();
        foreach (string word in words)
        {
            MapBlock block = MapNotation.Read(word);
            // The cover is part of the test, since it can decide whether a block falls.
            bool canRise = QV3MBlockUtil.IsFallBlockType(block.Type, block.ExtType, block.coveredType);
            if (!canRise) throw new FormatException($"'{word}' does not move, so it cannot enter from below. Draw it on the board.");
            blocks.Add(block);
        }

        return blocks;
    }

    /// <summary>
    /// NumberStyles.None admits digits alone, so a sign fails to parse, as does a number too large
    /// for an int.
    /// </summary>
    private static int ReadCount(string word) =>
        int.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out int count) && count is >= 1 and <= QV3MBlockDefines.MaxBlockCount
            ? count
            : throw new FormatException($"'{word}' is no number from 1 to {QV3MBlockDefines.MaxBlockCount}.");

    private void ReadRow(string[] words)
    {
        // Y is the height before this row is counted, so the top row gets 0.
        for (int x = 0; x < words.Length; x++) _cells.Add(MapNotation.Read(words[x]) with { X = x, Y = _height });

        // The first row defines the width and so passes the next check by itself.
        if (_height++ == 0) _width = words.Length;
        if (words.Length != _width) throw new FormatException($"This row has {words.Length} cells, the first has {_width}.");
        if (_width is < MinSide or > QV3MBlockDefines.MaxBoardWidth)
        {
            throw new FormatException($"A row has {MinSide} to {QV3MBlockDefines.MaxBoardWidth} cells.");
        }

        // Checked after counting, so the first row too many is reported at its own line.
        if (_height > QV3MBlockDefines.MaxBoardHeight) throw new FormatException($"A board has {QV3MBlockDefines.MaxBoardHeight} rows at most.");
    }

    private PuzzleMapData Finish()
    {
        // Only the lower limit is left to check; ReadRow has already enforced the upper one. A
        // text without rows ends here too.
        if (_height < MinSide) throw new FormatException($"A board has at least {MinSide} rows.");

        _map.Size = new QVCoordinate(_width, _height);
        _map.Blocks = [.. _cells];
        // The type follows from whether a queue was given; an 'every' line has no influence on it.
        _map.GenType = _map.FixGenQ.Count > 0 ? BlockGenType.Fix : BlockGenType.Percent;
        return _map;
    }
}

/*
 * Hands out block objects from a list that never shrinks: NewBlock reuses the first free entry or
 * appends a new object, and FreeBlock only marks an entry as free.
 */
using System.Runtime.InteropServices;

namespace QvCore.Puzzle.Ingame;

/// <summary>Owns every block object. A block of kind <see cref="BlockType.None"/> is a free one.</summary>
internal sealed class QV3MBlockManager
{
    private readonly List<QV3MBlock> _blocks = [];

    /// <summary>
    /// The type must not be None, or the block still counts as free and the next call hands it out
    /// again.
    /// </summary>
    public QV3MBlock NewBlock(BlockType type)
    {
        foreach (QV3MBlock free in CollectionsMarshal.AsSpan(_blocks))
        {
            if (free.GetBlockType() != BlockType.None) continue;

            free.SetBlockType(type);
            return free;
        }

        var block = new QV3MBlock();
        block.SetBlockType(type);
        _blocks.Add(block);
        return block;
    }

    public bool FreeBlock(QV3MBlock? block)
    {
        if (block == null) return false;

        block.Init();
        // Must follow Init, which sets the kind to Empty; in the other order the block would never
        // be found as free.
        block.SetBlockType(BlockType.None);
        return true;
    }

    internal void Clear()
    {
        foreach (QV3MBlock block in _blocks) FreeBlock(block);
    }

    public int GetBlockCount() => _blocks.Count;

    public QV3MBlock? GetBlock_InSide(int index) => (uint)index < (uint)_blocks.Count ? _blocks[index] : null;
}

using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>The light of a block. It has a tail for each colour.</summary>
public sealed class UINormalBlockAttackFx : Component
{
    private static readonly BlockType[] Order = [BlockType.Red, BlockType.Green, BlockType.Purple, BlockType.Yellow, BlockType.Blue];

    [Bind] private GameObject[] _tailFxs;

    public void Set(BlockType type)
    {
        for (int i = 0; i < _tailFxs.Length; i++) _tailFxs[i].SetActive(Order[i] == type);
    }
}

using Game.Board;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>Gives the lights of a sweep the colour of its block.</summary>
public sealed class BlockStripeSetColors : Component
{
    [Bind] private Particles[] _particleSystemContainer;

    public void Set_Colours(BlockType blockType)
    {
        foreach (var lights in _particleSystemContainer) lights.StartColor = QvClientPuzzlePropertyData.Instance.GetEffectBlockTypeColor(blockType);
    }
}

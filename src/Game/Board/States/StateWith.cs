using Game.Board.Blocks;

namespace Game.Board.States;

/// <summary>A state that is told where to go and how fast.</summary>
internal abstract class StateWith<TArgs>(QvRenderBlock block) : QvRenderBlockState(block)
    where TArgs : struct
{
    public TArgs Args { get; set; }
}

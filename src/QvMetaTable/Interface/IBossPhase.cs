namespace QvMetaTable.Interface;

/// <summary>A phase of a raid boss. The boss begins each phase as a new monster of level 1.</summary>
public interface IBossPhase
{
    int MonsterId { get; }

    /// <summary>The level at which the phase ends.</summary>
    int EndLevel { get; }
}

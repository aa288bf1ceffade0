namespace Game.Board.States;

/// <summary>Why a block bursts.</summary>
internal enum BurstKind
{
    /// <summary>It takes a breath first, so that the eye sees what matched.</summary>
    Match,

    /// <summary>It goes the moment that something strikes it.</summary>
    Hit,
}

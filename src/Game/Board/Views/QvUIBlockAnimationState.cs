namespace Game.Board.Views;

/// <summary>What a block can be asked to play. <see cref="QvBlockPropertyData"/> names the clips.</summary>
public enum QvUIBlockAnimationState
{
    None,
    PossibleSwap,
    MakeSpecialBlock,
    Emotion,
    CannonShoot,
    GattlingShoot,
    UpdateBomb,
    DestroyBlock,
    Execute,
    Shake,
    MaxCount,
}

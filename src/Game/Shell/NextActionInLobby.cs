namespace Game.Shell;

/// <summary>Where the player goes when the lobby opens after a battle: the first of the scene's parameters.</summary>
public enum NextActionInLobby
{
    None,
    ToContent,
    NextStage,
    ToTarvern,
    ToHeros,
    ToBag,
    ToQuickSale,
    SameStage,
    RepeatBattleMode,
    ToLobby,
}

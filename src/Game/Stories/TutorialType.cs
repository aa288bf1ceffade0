namespace Game.Stories;

/// <summary>The kinds of lessons.</summary>
public enum TutorialType
{
    None,
    InGame,
    OutGame,
    Prologue,
}

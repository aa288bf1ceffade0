namespace QvMetaTable.Defines;

/// <summary>What entering a game mode costs.</summary>
public enum GameModeCurrencyType
{
    None = 0,
    Ap = 1,
    Currency = 2,
}

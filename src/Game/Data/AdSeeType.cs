namespace Game.Data;

/// <summary>Where adverts are offered.</summary>
public enum AdSeeType
{
    None,
    Board,
}

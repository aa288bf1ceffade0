namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdminAdventStore"/>.</summary>
public enum AdminAdventStoreType
{
    Ancient = 0,
    Advent = 1,
}

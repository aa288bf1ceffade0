using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>The figure of a helper, and where it stands on each kind of screen.</summary>
[CsvObject]
public sealed class HelperSpineData
{
    public int Id { get; init; }
    [NamePart] public string? ResourceName { get; init; }

    /// <summary>The number in the name of the figure's art, there with three digits.</summary>
    public int ResourceNum { get; init; }
    public float InfoPosX { get; init; }
    public float InfoPosY { get; init; }
    public float InfoScale { get; init; }
    public float GachaPosX { get; init; }
    public float GachaPosY { get; init; }
    public float GachaScale { get; init; }
    public bool UserInfoHorizontal { get; init; }
    public float UserInfoPosX { get; init; }
    public float UserInfoPosY { get; init; }
    public float UserInfoScale { get; init; }
    public bool DeckSetupHorizontal { get; init; }
    public float DeckSetupPosX { get; init; }
    public float DeckSetupPosY { get; init; }
    public float DeckSetupScale { get; init; }
    public bool TopHonorLeagueHorizontal { get; init; }
    public float TopHonorLeaguePosX { get; init; }
    public float TopHonorLeaguePosY { get; init; }
    public float TopHonorLeagueScale { get; init; }
}

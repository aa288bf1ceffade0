using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>The effect of a function, which differs with the look of the unit.</summary>
public sealed class FunctionFxCustomData(FunctionFxData data, UnitCostumeRepository costumes)
{
    private const string Folder = "FX/";

    public FunctionFxData Data { get; } = data;

    /// <summary>The path of the effect for a costume, 0 for none. Looks without an effect of their own show the normal one.</summary>
    public string Get(int costumeId) => Folder + costumes.Get(costumeId)?.CostumeType switch
    {
        CostumeType.Awaken => Data.Awaken,
        CostumeType.Costume_01 => Data.Costume1,
        CostumeType.Costume_02 => Data.Costume2,
        CostumeType.Costume_03 => Data.Costume3,
        _ => Data.Normal,
    };

    internal static string? GetOpFxPath(int idx, string? first, string? second, string? third)
    {
        string? name = idx switch
        {
            0 => first,
            1 => second,
            2 => third,
            _ => throw new ArgumentOutOfRangeException(nameof(idx), $"Unexpected idx : {idx}"),
        };
        return string.IsNullOrEmpty(name) ? null : Folder + name;
    }
}

using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The fields of the advent seasons.</summary>
public sealed class AdventFieldRepository : QvDictRepository<AdventFieldData, int>
{
    public override string TableFileName => "advent_field_data";

    protected override int KeySelector(AdventFieldData row) => row.Id;

    /// <summary>All fields of a season.</summary>
    public List<AdventFieldData> GetGroupDatas(int groupNum) => [.. GetValues().Where(field => field.GroupNum == groupNum)];

    /// <summary>The fields of a season with the raid boss.</summary>
    public List<AdventFieldData> GetRaidGroupDatas(int groupNum) => [.. GetGroupDatas(groupNum).Where(IsRaid)];

    /// <summary>The fields of a season without the raid boss.</summary>
    public List<AdventFieldData> GetNotRaidGroupDatas(int groupNum) => [.. GetGroupDatas(groupNum).Where(field => !IsRaid(field))];

    /// <summary>The field where a season's raid boss waits.</summary>
    public AdventFieldData? GetRaidData(int groupNum) => GetGroupDatas(groupNum).Find(IsRaid);

    /// <summary>The normal or the elite fields of a season with this theme. Null when the season does not have the theme at all.</summary>
    public List<AdventFieldData>? GetGroupFieldDatas(int groupNum, AdventFieldType type, AdventMainBossType bossType)
    {
        if (bossType is not (AdventMainBossType.Normal or AdventMainBossType.Elite))
            throw new InvalidOperationException($"AdventMainBossType {bossType} not support");
        List<AdventFieldData> fields = GetGroupDatas(groupNum).FindAll(field => field.FieldType == type);
        return fields.Count > 0 ? fields.FindAll(field => field.MainBossType == bossType) : null;
    }

    private static bool IsRaid(AdventFieldData field) => field.MainBossType == AdventMainBossType.Raid;
}

using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>The times in which heroes have other icons.</summary>
public sealed class SpecialDayRepository : QvDictRepository<SpecialDayData, int>
{
    public override string TableFileName => "special_day_data";

    /// <summary>What ends the name of an icon at the time <paramref name="now"/>; empty outside the special day.</summary>
    public string GetChangeResourceName(int id, DateTime now) =>
        Get(id) is { ChangeResourceName: { } name } row && row.StartDate <= now && now <= row.EndDate ? name : "";

    protected override int KeySelector(SpecialDayData row) => row.Id;
}

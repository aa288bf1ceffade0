using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>The times in which heroes have other icons.</summary>
public sealed class SpecialDayRepository : QvDictRepository<SpecialDayData, int>
{
    /// <summary>A day that comes back has a row for each time, and the next one's id is higher by so much.</summary>
    private const int NextTime = 10;

    public override string TableFileName => "special_day_data";

    /// <summary>What ends the name of an icon at the time <paramref name="now"/>; empty outside the special day.</summary>
    public string GetChangeResourceName(int id, DateTime now)
    {
        for (var row = Get(id); row != null; row = Get(row.Id + NextTime))
            if (row.StartDate <= now && now <= row.EndDate) return row.ChangeResourceName ?? "";
        return "";
    }

    protected override int KeySelector(SpecialDayData row) => row.Id;
}

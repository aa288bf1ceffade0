using QvApiModels.Tavern;
using QvApiModels.Tavern.Enums;
using QvMetaTable.Defines;

namespace LocalServer.Tavern;

/// <summary>Which draws the tavern offers, and which are cheaper today. All of it follows from the clock, the same for everybody.</summary>
internal sealed class DrawSchedule(Call call)
{
    private const int WeeksOfPickUp = 1;
    private const int WeeksOfLegend = 2;

    public bool IsHeroSale => IsToday(ConstantKeys.TavernHeroSaleDay);

    public bool IsHelperSale => IsToday(ConstantKeys.TavernHelperSaleDay);

    public GachaSchedule PickUps => Rotation(
        GachaDataType.Hero,
        [.. call.Tables.HeroGachaTypeRepository.GetValues().Where(row => row.TargetGacha == GachaType.Pickup).Select(row => row.Id)],
        WeeksOfPickUp);

    public GachaSchedule Legends => Rotation(GachaDataType.Legend, [.. call.Tables.LegendGachaTypeRepository.GetValues().Select(row => row.Id)], WeeksOfLegend);

    private bool IsToday(string weekdayKey) => (int)call.Now.UtcDateTime.DayOfWeek == call.Tables.ConstantRepository.GetInt(weekdayKey);

    /// <summary>Every Monday the next draw opens. The newest stands first.</summary>
    private GachaSchedule Rotation(GachaDataType type, List<int> ids, int weeks)
    {
        if (ids.Count == 0) return new GachaSchedule { OpenSchedules = [], NextSchedules = [] };

        // A draw must have closed before its turn comes again.
        weeks = Math.Min(weeks, ids.Count);
        int thisWeek = Calendar.WeekOf(call.NowMs);
        return new GachaSchedule
        {
            OpenSchedules = [.. Enumerable.Range(0, weeks).Select(age => OpenedIn(thisWeek - age))],
            NextSchedules = [OpenedIn(thisWeek + 1)],
        };

        GachaScheduleData OpenedIn(int week)
        {
            var period = Period.OfWeeks(week, weeks);
            return new GachaScheduleData
            {
                Id = ids[Calendar.TurnOf(week, ids.Count)],
                Type = type,
                StartDate = DateTimeOffset.FromUnixTimeMilliseconds(period.Start),
                EndDate = DateTimeOffset.FromUnixTimeMilliseconds(period.End),
                IsSale = period.End - call.NowMs <= Calendar.Day,
            };
        }
    }
}

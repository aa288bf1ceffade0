using QvApiModels.Inventory;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Inventory;

/// <summary>The action points that battles cost. They come back with time up to a cap; gifts may go beyond it.</summary>
internal sealed class Energies(Player player)
{
    private const float MostSpeedUpPercent = 50;
    private readonly EnergyState _state = player.State<EnergyState>();

    public int Count(int id) => Settled(RowOf(id)).Count;

    public int Capacity(int id)
    {
        int ofLevel = id == Currencies.CampaignEnergy ? player.LevelRow.MaxAddCampaignAp : 0;
        return RowOf(id).ApCapacity + ofLevel + Extra(id);
    }

    public ApResponse.ApItem Describe(int id)
    {
        ApCurrencyData row = RowOf(id);
        EnergyState.Pool pool = Settled(row);
        long seconds = SecondsPerRefill(row);
        return new ApResponse.ApItem
        {
            ApCurrencyId = id,
            Count = pool.Count,
            MaxCount = Capacity(id),
            CurrentInterval = seconds,
            NextInterval = seconds,
            LastReplenishedTime = pool.RefilledAt,
        };
    }

    /// <summary>Books what time has brought so far. Needed before a cap changes, which must not work backwards.</summary>
    public void Settle()
    {
        foreach (ApCurrencyData row in player.Call.Tables.ApCurrencyRepository.GetValues()) Settled(row);
    }

    /// <summary>Only for payments and deliveries, which write the ledger.</summary>
    public void Change(int id, long change)
    {
        ApCurrencyData row = RowOf(id);
        EnergyState.Pool pool = Settled(row);
        if (row.ApChargeType == ApChargeType.Default && pool.Count >= Capacity(id)) pool.RefilledAt = player.Call.NowMs;
        pool.Count = (int)Math.Clamp(pool.Count + change, 0, int.MaxValue);
    }

    private ApCurrencyData RowOf(int id) => player.Call.Tables.ApCurrencyRepository.GetOrThrow(id);

    private int Extra(int id) => player.Call.Realm.Routes.ExtraEnergy.Sum(source => source(player, id));

    private EnergyState.Pool Settled(ApCurrencyData row)
    {
        long now = player.Call.NowMs;
        int capacity = Capacity(row.Id);
        if (!_state.Pools.TryGetValue(row.Id, out EnergyState.Pool? pool))
            return _state.Pools[row.Id] = new EnergyState.Pool { Count = capacity, RefilledAt = StartOfPeriod(row.ApChargeType, now) };

        // The file knows the time by the minute. When the machine's clock was set back, the game goes on from there, and this may lie ahead.
        pool.RefilledAt = Math.Min(pool.RefilledAt, now);

        long gained;
        if (row.ApChargeType == ApChargeType.Default)
        {
            if (pool.Count >= capacity) return pool;
            long interval = SecondsPerRefill(row) * Calendar.Second;
            gained = Math.Max(0, now - pool.RefilledAt) / interval;
            pool.RefilledAt += gained * interval;
        }
        else
        {
            long periods = Math.Max(0, PeriodOf(row.ApChargeType, now) - PeriodOf(row.ApChargeType, pool.RefilledAt));
            gained = periods * (row.ApChargeCount + Extra(row.Id));
            if (periods > 0) pool.RefilledAt = StartOfPeriod(row.ApChargeType, now);
        }

        pool.Count = Math.Max(pool.Count, (int)Math.Min(capacity, pool.Count + gained));
        return pool;
    }

    private long SecondsPerRefill(ApCurrencyData row)
    {
        long now = player.Call.NowMs;
        if (row.ApChargeType == ApChargeType.Monthly)
            return (Calendar.StartOfMonth(Calendar.MonthOf(now) + 1) - StartOfPeriod(row.ApChargeType, now)) / Calendar.Second;
        if (row.ApChargeType != ApChargeType.Default)
            return (row.ApChargeType == ApChargeType.Weekly ? Calendar.Week : Calendar.Day) / Calendar.Second;
        float faster = row.Id == Currencies.CampaignEnergy ? Math.Min(player.Buff(GlobalBuffType.APChargeTimeDecreasePct), MostSpeedUpPercent) : 0;
        return Math.Max(1, (long)Math.Round(row.ApChargeSeconds * (1 - (faster / 100))));
    }

    private static int PeriodOf(ApChargeType type, long time) => type switch
    {
        ApChargeType.Daily => Calendar.DayOf(time),
        ApChargeType.Weekly => Calendar.WeekOf(time),
        _ => Calendar.MonthOf(time),
    };

    private static long StartOfPeriod(ApChargeType type, long time) => type switch
    {
        ApChargeType.Default => time,
        ApChargeType.Daily => Calendar.StartOfDay(Calendar.DayOf(time)),
        ApChargeType.Weekly => Calendar.StartOfWeek(Calendar.WeekOf(time)),
        _ => Calendar.StartOfMonth(Calendar.MonthOf(time)),
    };
}

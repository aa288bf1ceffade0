using Game.Services;

namespace Game.Data;

/// <content>Which pick-ups are news to the player. Each time in which one is open counts for itself.</content>
public sealed partial class TavernDataManager
{
    /// <summary>Read once: the mark of the tavern asks after every reward.</summary>
    private List<PickupData>? _pickups;

    private static string PickupKey => $"TavernPickup_{Managers.User.UserId}";

    public bool HasNewPickup() => _pickups?.Exists(static pickup => !pickup.IsShown) == true;

    public bool IsNewPickup(int id, DateTimeOffset start, DateTimeOffset end) => Find(id, start, end) is { IsShown: false };

    /// <summary>The player has seen the banner. False when the device does not know this pick-up.</summary>
    public bool ShowPickup(int id, DateTimeOffset start, DateTimeOffset end)
    {
        if (Find(id, start, end) is not { } pickup) return false;
        if (pickup.IsShown) return true;
        pickup.IsShown = true;
        StoredRecords.Write(PickupKey, _pickups!);
        RefreshBadge();
        return true;
    }

    /// <summary>Forgets what is over or listed no more, and adds what has begun.</summary>
    private void RememberPickups()
    {
        long now = Util.GetCurrentTimeStampMilliseconds();
        var known = _pickups ?? StoredRecords.Read<List<PickupData>>(PickupKey) ?? [];
        _pickups = [];
        foreach (var draw in PickUps.Where(draw => Util.ContainsTime(now, TimeOf(draw.StartDate), TimeOf(draw.EndDate))))
        {
            if (Find(draw.Id, draw.StartDate, draw.EndDate) != null) continue;
            _pickups.Add(Find(known, draw.Id, draw.StartDate, draw.EndDate)
                ?? new PickupData { Id = draw.Id, StartTime = TimeOf(draw.StartDate), EndTime = TimeOf(draw.EndDate) });
        }

        StoredRecords.Write(PickupKey, _pickups);
    }

    private PickupData? Find(int id, DateTimeOffset start, DateTimeOffset end) => Find(_pickups ?? [], id, start, end);

    private static PickupData? Find(List<PickupData> pickups, int id, DateTimeOffset start, DateTimeOffset end) =>
        pickups.Find(pickup => pickup.Id == id && pickup.StartTime == TimeOf(start) && pickup.EndTime == TimeOf(end));
}

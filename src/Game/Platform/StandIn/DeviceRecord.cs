using Game.Platform.Bridge;
using QvEngine.Storage;

namespace Game.Platform.StandIn;

/// <summary>What the platform keeps on this device, with the secrets of its accounts. Only the player's own user may read the file.</summary>
internal sealed class DeviceRecord : Seat
{
    public int LastMemberId { get; set; } = 100000;

    /// <summary>The seats on somebody else's servers, by address. The one at home is the record itself.</summary>
    public Dictionary<string, Seat> Visits { get; set; } = [];

    public List<Member> Members { get; set; } = [];

    /// <summary>How many accounts of each provider this computer knows.</summary>
    public Dictionary<string, int> Accounts { get; set; } = [];

    public bool AgreesToPolicy { get; set; }

    public bool WantsNews { get; set; }

    public bool WantsNewsAtNight { get; set; }

    public bool AllowsPush { get; set; }

    public bool AllowsAlarms { get; set; }

    public string PushGroup { get; set; } = "";

    public List<Alarm> Alarms { get; set; } = [];

    /// <summary>What was paid for and has not been finished.</summary>
    public List<Payment> Payments { get; set; } = [];

    public string AdvertisingId { get; set; } = Guid.NewGuid().ToString();

    /// <summary>The first record that is read takes many times as long as the next. This one is nobody's.</summary>
    public static void Prepare() => JSON.FromJson("""{ "Members": [{}] }""", typeof(DeviceRecord));

    public static KeptFile<DeviceRecord> Open() =>
        new("platform.json", static text => (DeviceRecord)JSON.FromJson(text, typeof(DeviceRecord)), static device => JSON.ToJson(device, prettyPrint: true));

    /// <summary>Whoever comes to a server for the first time is who they are at home. From then on neither place changes who plays at the other.</summary>
    public Seat SeatAt(string? stranger)
    {
        if (stranger == null) return this;
        if (!Visits.TryGetValue(stranger, out var seat)) Visits[stranger] = seat = new Seat { SignedIn = SignedIn, WaitingGuest = WaitingGuest };
        return seat;
    }

    public Member? Find(int memberId) => Members.Find(member => member.Id == memberId);
}

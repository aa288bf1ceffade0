using Game.Platform.Bridge;
using QvEngine.Storage;

namespace Game.Platform.StandIn;

/// <summary>What the platform keeps on this device, with the secrets of its accounts. Only the player's own user may read the file.</summary>
internal sealed class DeviceRecord
{
    public int LastMemberId { get; set; } = 100000;

    /// <summary>The member who is signed in, or 0.</summary>
    public int SignedIn { get; set; }

    /// <summary>A guest who has made room for others, or 0. Whoever signs in as guest next is them.</summary>
    public int WaitingGuest { get; set; }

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

    public Member? Find(int memberId) => Members.Find(member => member.Id == memberId);
}

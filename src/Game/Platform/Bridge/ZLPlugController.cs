using QvEngine;
using QvEngine.Drawing;

namespace Game.Platform.Bridge;

/// <summary>
/// The bridge to the platform, on a scene object of a fixed name that outlives all scenes. Operations go out as calls by name; answers come
/// back as text messages and find the handler of their call, or the slots and events that hear of what belongs to no single call.
/// </summary>
public sealed partial class ZLPlugController : Component
{
    /// <summary>Marks answers that belong to no single call.</summary>
    private const string MainOwner = "main";

    /// <summary>The longest edge of a scaled picture, in pixels.</summary>
    private const int TEXTURE_LIMIT = 300;

    private static readonly Dictionary<string, ZLEventHandler> HandlerMap = [];
    private static readonly Dictionary<(string Owner, string Method), SortedDictionary<int, string>> SplitMsgsMap = [];
    private static ZLPlugController? _instance;
    private static IZLFacade? _zlFacade;

    public event Action<string>? OnViewClose;
    public event Action<string>? OnViewError;
    public event Action<string>? OnRetryPurchase;
    public event Action<string>? OnUnfinishPurchaseCount;
    public event Action<string>? OnRetryUnfinishedPurchaseStart;
    public event Action<string>? OnRetryUnfinishedPurchaseEnd;
    public event Action<string>? OnReceiveNotification;
    public event Action<string>? OnPromotion;
    public event Action<string>? OnPromotionFail;
    public event Action<string>? OnForceClose;
    public event Action<string>? OnInspection;
    public event Action<string>? OnFinishPurchase;
    public event Action<string>? OnCredentialStatus;

    public static ZLPlugController Instance
    {
        get
        {
            if (_instance == null) _instance = Place();
            if (_zlFacade is null) Facade = new StandIn.ZLFacade();
            return _instance!;
        }
    }

    /// <summary>Restored purchases come to the purchase slot, and not to one of their own.</summary>
    public bool UseNewPurchase { get; set; }

    public ZLEventHandler? OnLogin { get; private set; }
    public ZLEventHandler? OnLogout { get; private set; }
    public ZLEventHandler? OnPurchase { get; private set; }
    public ZLEventHandler? OnRestoreCompletedPurchases { get; private set; }
    public ZLEventHandler? OnRestoreCompleted { get; private set; }
    public ZLEventHandler? OnPriceLocalization { get; private set; }
    public ZLEventHandler? OnPriceLocalizationCache { get; private set; }
    public ZLEventHandler? OnRequest { get; private set; }
    public ZLEventHandler? OnCheckPublisherPolicy { get; private set; }
    public ZLEventHandler? GetMemberId { get; private set; }
    public ZLEventHandler? OnPushGroup { get; private set; }
    public ZLEventHandler? OnConflict { get; private set; }
    public ZLEventHandler? OnCheckSubscriptionStatus { get; private set; }
    public ZLEventHandler? OnLink { get; private set; }
    public ZLEventHandler? OnUnlink { get; private set; }
    public ZLEventHandler? OnSwap { get; private set; }
    public ZLEventHandler? OnLeave { get; private set; }

    /// <summary>The platform in use. It is made once in the life of the program; tests put their own here, or null to have a new one made.</summary>
    internal static IZLFacade? Facade
    {
        get => _zlFacade;
        set
        {
            _zlFacade = value;
            HandlerMap.Clear();
            SplitMsgsMap.Clear();
            value?.Call("initialize");
        }
    }

    /// <summary>A copy of a picture in another size, small enough for the platform.</summary>
    public static Texture ScaleTexture(Texture source, int targetWidth, int targetHeight) =>
        source.Scaled(Math.Min(targetWidth, TEXTURE_LIMIT), Math.Min(targetHeight, TEXTURE_LIMIT));

    private static ZLPlugController Place()
    {
        GameObject? holder = null;
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots)
                if (holder == null && root.Name == Constants.ZORLAPLUS_OBJECT) holder = root;
        if (holder == null) holder = new GameObject(Constants.ZORLAPLUS_OBJECT);
        holder.KeepAcrossScenes();
        return holder.GetOrAdd<ZLPlugController>();
    }

    private static void Tell(string method, params object?[] arguments) => _zlFacade!.Call(method, arguments);

    private static T Ask<T>(string method, params object?[] arguments) => (T)_zlFacade!.Call(method, arguments)!;
}

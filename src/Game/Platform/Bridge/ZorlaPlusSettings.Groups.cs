using static Game.Platform.Bridge.Constants;

namespace Game.Platform.Bridge;

/// <content>What the file holds, group by group, under the names that it uses.</content>
public sealed partial class ZorlaPlusSettings
{
    public ZorlaPlus zorlaPlus { get; set; } = new();
    public GoogleGame googleGame { get; set; } = new();
    public Push push { get; set; } = new();
    public FirebaseAuth fbauth { get; set; } = new();
    public Facebook facebook { get; set; } = new();
    public Google google { get; set; } = new();
    public FCMPush fcmpush { get; set; } = new();
    public AndroidGroup android { get; set; } = new();
    public IosGroup ios { get; set; } = new();
    public WSA wsa { get; set; } = new();
    public Windows windows { get; set; } = new();
    public TargetServer targetServer { get; set; }
    public LogLevel logLevel { get; set; }
    public DSA dsa { get; set; } = new();
    public Addresses hosts { get; set; } = new();
    public AdUnits adverts { get; set; } = new();
    public Sponsorship sponsors { get; set; } = new();

    public sealed class ZorlaPlus
    {
        public int appId { get; set; }
        public string appKey { get; set; } = "";
        public string appSecret { get; set; } = "";
    }

    public sealed class GoogleGame
    {
        public bool support { get; set; }
        public string appId { get; set; } = "";
    }

    public sealed class Push
    {
        public string gcmSenderId { get; set; } = "";
    }

    public sealed class FirebaseAuth
    {
        public bool FirebaseAuthUse { get; set; }
    }

    public sealed class Facebook
    {
        public string appId { get; set; } = "";
        public string clientToken { get; set; } = "";
    }

    public sealed class Google
    {
        public string IosGidClientId { get; set; } = "";
    }

    public sealed class FCMPush
    {
        public string firebaseAppId { get; set; } = "";
        public string firebaseSenderId { get; set; } = "";
    }

    public sealed class AndroidGroup
    {
        public Android.Market market { get; set; }
        public Android.ScreenOrientation screenOrientation { get; set; }
        public Android.ScreenOrientation csboardOrientation { get; set; }
    }

    public sealed class IosGroup
    {
        public iOS.SupportedScreenOrientation screenOrientation { get; set; } = iOS.SupportedScreenOrientation.ALL;
        public iOS.SupportedScreenOrientation csboardOrientation { get; set; } = iOS.SupportedScreenOrientation.ALL;
        public iOS.PurchaseVersion purchaseVersion { get; set; } = iOS.PurchaseVersion.V3;
        public bool Analytics { get; set; } = true;
        public string Description { get; set; } = "input IDFA Get Description";
    }

    public sealed class WSA
    {
        public string appVersion { get; set; } = "";
    }

    public sealed class Windows
    {
        public int browserHeight { get; set; } = 640;
        public int browserWidth { get; set; } = 480;
    }

    public sealed class DSA
    {
        public bool useDsa { get; set; }
    }

    /// <summary>Hosts and addresses of the deployment.</summary>
    public sealed class Addresses
    {
        public string LiveRegional { get; set; } = "";
        public string LiveGlobal { get; set; } = "";
        public string QaRegional { get; set; } = "";
        public string QaGlobal { get; set; } = "";

        /// <summary>The game's own web site, with the notices that some countries ask for.</summary>
        public string GameSite { get; set; } = "";

        /// <summary>The web site with the platform's terms.</summary>
        public string TermsSite { get; set; } = "";

        /// <summary>Tells a device its address on the internet.</summary>
        public string IpLookup { get; set; } = "";

        /// <summary>Where letters to the customer support go.</summary>
        public string SupportMail { get; set; } = "";
    }

    /// <summary>What the advert network calls the game's adverts.</summary>
    public sealed class AdUnits
    {
        public string Sample { get; set; } = "";
        public string Product { get; set; } = "";
    }

    /// <summary>The service at which players support those who make films about the game.</summary>
    public sealed class Sponsorship
    {
        public string LiveHost { get; set; } = "";

        /// <summary>For servers on which the game is tried out.</summary>
        public string TrialHost { get; set; } = "";
        public string GameKey { get; set; } = "";
    }
}

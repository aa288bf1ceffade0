using QvEngine;
using QvMetaTable.Custom;

namespace Game.Platform;

/// <summary>Sign-in, store, adverts, alarms and analytics.</summary>
public sealed partial class PlatformService : Component
{
    /// <summary>The telephone code of the player's country.</summary>
    public int CountryCode => 1;

    /// <summary>The store that sells packages for money.</summary>
    public IPackageStore PackageStore => throw new InvalidOperationException("The store is not open yet.");

    public void OnInitialize() { }

    public void TrackLaunch() { }

    /// <summary>Notes a fault that the developers should hear of.</summary>
    public void ReportFault(string text) { }

    public void SendVeskEvent(TS1_EventType type, TS2_EventType what, TS_EventProcessType process, params string[] args) { }
}

using System.Text.Json;
using QvApiModels.Auth;
using QvApiModels.Common;

namespace Game.Services.Delivery;

/// <content>Notices that the game is closed.</content>
public sealed partial class CDNConfig
{
    private IReadOnlyList<MaintenanceInfo> _maintenanceInfos = [];
    private MaintenanceExtraInfo _maintenanceExtraInfo = new();

    /// <summary>Fetches the notices. What cannot be fetched or read is thrown, and the game counts as open.</summary>
    public async Task ProcessLoadNotice(CancellationToken cancel)
    {
        _maintenanceInfos = [];
        if (_places?.Notice is not { } notice) return;
        if (notice.URL.Length > 0) ReadNotice(await Downloads.GetText(notice.URL, cancel));
        if (notice.URLExtra.Length > 0) ReadNoticeExtra(await Downloads.GetText(notice.URLExtra, cancel));
    }

    public void ReadNotice(string text) => _maintenanceInfos = JsonSerializer.Deserialize<List<MaintenanceInfo>>(text, Rules) ?? [];

    public void ReadNoticeExtra(string text) => SetNoticeExtraInfo(JsonSerializer.Deserialize<MaintenanceExtraInfo>(text) ?? new());

    /// <summary>Where players can read about the closed time, in each language.</summary>
    public MaintenanceExtraInfo GetNoticeExtraInfo() => _maintenanceExtraInfo;

    /// <summary>The login may bring a newer one.</summary>
    public void SetNoticeExtraInfo(MaintenanceExtraInfo info) => _maintenanceExtraInfo = info;

    /// <summary>Whether the game is closed. A notice closes it as long as it is listed, whatever its times say; testers come in all the same.</summary>
    public bool IsCloseServer(out MaintenanceInfo? info)
    {
        info = IsReviewServer ? null : _maintenanceInfos.FirstOrDefault(static notice => notice.StoreType is StoreType.All or StoreType.Android);
        return info != null;
    }
}

using Game.Lobby;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Helpers;

namespace Game.Features.Helpers;

/// <summary>One helper after the other, as large as life.</summary>
public sealed class HelperDetailContent : ContentBase
{
    private IReadOnlyList<HelperListItem.HelperListItemData> _helperDatas = [];
    private HelperDetailPage? _view;
    private DetailIllustContent _illust = null!;

    /// <summary>The place of the one who is shown.</summary>
    public int CurIndex { get; set; }

    public int HelperDataCount => _helperDatas.Count;

    public HelperListItem.HelperListItemData? CurHelperData => _helperDatas.Count == 0 ? null : _helperDatas[Math.Clamp(CurIndex, 0, _helperDatas.Count - 1)];

    public override void OnInitialize() => _illust = GameObject.GetOrAdd<DetailIllustContent>();

    public void SetHelperListItemData(IReadOnlyList<HelperListItem.HelperListItemData> datas) => _helperDatas = datas;

    public override void OnStartContent() => PageManager.OpenPage(PageId.HelperDetail, page => (_view = (HelperDetailPage)page).OnInitialize(this));

    public void Move(int steps) => CurIndex = Math.Clamp(CurIndex + steps, 0, Math.Max(HelperDataCount - 1, 0));

    /// <summary>Where the boosts lie.</summary>
    public static void OnRadarInventoryPage() => LobbyScene.Run(static lobby => lobby.OnSelectInventory());

    /// <summary>Where helpers go when they stay at home.</summary>
    public static void OnRadarExpeditionPage() => LobbyScene.GoTo(LobbyScene.Inv_ExpeditionLobby);

    /// <summary>Nothing but the helper. Back from there one stands before whoever was shown last.</summary>
    public void OnIllust()
    {
        _illust.SetHelperListItemData(_helperDatas, CurIndex, index =>
        {
            CurIndex = index;
            if (_view != null) _view.UpdateView();
        });
        _illust.OnStartContent();
    }
}

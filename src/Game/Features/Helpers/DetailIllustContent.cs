using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Helpers;
using Game.Ui.Rows.Heroes;

namespace Game.Features.Helpers;

/// <summary>Nothing but a hero or a helper, as large as the screen, and from there to the next one of the list.</summary>
public sealed class DetailIllustContent : ContentBase
{
    private IReadOnlyList<UnitListItem.UnitListItemData> _heroDatas = [];
    private IReadOnlyList<HelperListItem.HelperListItemData> _helperDatas = [];
    private Action<int>? _closeEvent;

    public int CurIndex { get; private set; }

    public int DataCount => Math.Max(_heroDatas.Count, _helperDatas.Count);

    /// <summary>Null while helpers are shown; and the other way round.</summary>
    public UnitListItem.UnitListItemData? CurHeroData => _heroDatas.ElementAtOrDefault(CurIndex);

    public HelperListItem.HelperListItemData? CurHelperData => _helperDatas.ElementAtOrDefault(CurIndex);

    /// <param name="closeEvent">Gets the place of the one who was shown last.</param>
    public void SetHeroListItemData(IReadOnlyList<UnitListItem.UnitListItemData> datas, int index, Action<int>? closeEvent) =>
        (_heroDatas, _helperDatas, CurIndex, _closeEvent) = (datas, [], index, closeEvent);

    /// <inheritdoc cref="SetHeroListItemData"/>
    public void SetHelperListItemData(IReadOnlyList<HelperListItem.HelperListItemData> datas, int index, Action<int>? closeEvent) =>
        (_heroDatas, _helperDatas, CurIndex, _closeEvent) = ([], datas, index, closeEvent);

    public override void OnStartContent() => PageManager.OpenPage(PageId.DetailIllust, page => ((DetailIllustPage)page).OnInitialize(this));

    public override void OnEndContent()
    {
        var closeEvent = _closeEvent;
        _closeEvent = null;
        closeEvent?.Invoke(CurIndex);
    }

    public void Move(int steps) => CurIndex = Math.Clamp(CurIndex + steps, 0, Math.Max(DataCount - 1, 0));
}

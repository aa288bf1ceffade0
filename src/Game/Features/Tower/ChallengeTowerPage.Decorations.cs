using Game.Ui.Rows;
using Game.Ui.Rows.Towers;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using static Game.Ui.Rows.Towers.ChallengeTowerListItem;

namespace Game.Features.Tower;

/// <content>
/// What stands around the tower. There is one of each thing, however many floors there are: it goes with the row that shows its place.
/// </content>
public sealed partial class ChallengeTowerPage
{
    /// <summary>Where things wait whose place is out of sight.</summary>
    [Bind] private GameObject _decoRoot;
    [Bind] private GameObject _decoBottom;
    [Bind] private GameObject _decoTopFront;
    [Bind] private GameObject _decoTopBack;
    [Bind] private GameObject[] _decoMiddleBack;

    /// <summary>The player, on the floor that comes next.</summary>
    [Bind] private GameObject _fxCurrentStage;
    [Bind] private Image _profileImageIcon;

    private void UpdateScrollItem(ChallengeTowerListItem item, int index)
    {
        if (_content == null || index >= _content.ChallengeTowerListItemDatas.Count) return;
        var data = _content.ChallengeTowerListItemDatas[index];
        item.UpdateView(data);
        item.ClickEvent = OnClick_ListItem;
        TakeBack(item);
        if (data.IsCurrentStageFxPivot) Put(_fxCurrentStage, item, item.FxPivot);
        if (data.DecoCloudType > DecoCloudType.None) Put(_decoMiddleBack[(int)data.DecoCloudType - 1], item, item.DecoPivotBack);
        switch (data.DecoDummyType)
        {
            case DecoDummyType.TopFront:
                Put(_decoTopFront, item, item.DecoPivotFront);
                break;
            case DecoDummyType.TopBack:
                Put(_decoTopBack, item, item.DecoPivotBack);
                break;
            case DecoDummyType.Bottom:
                Put(_decoBottom, item, item.DecoPivotBack);

                // The ground is larger than its row, and the floors below stand on it.
                item.GameObject.MoveToBack();
                break;
        }
    }

    private static void Put(GameObject deco, ChallengeTowerListItem item, GameObject place)
    {
        deco.SetParent(place);
        item.Decos.Add(deco);
    }

    /// <summary>Another row may have taken some of it already.</summary>
    private void TakeBack(ChallengeTowerListItem item)
    {
        foreach (var deco in item.Decos)
            if (deco.IsWithin(item.GameObject)) deco.SetParent(_decoRoot);
        item.Decos.Clear();
    }

    private void ShowPlayer()
    {
        var thumbnails = MetaTableManager.UserThumbnailRepository;
        if (thumbnails.Get(DataManager.User.User?.ThumbnailMetaId ?? 0) is { } row) _profileImageIcon.Sprite = AtlasService.GetUserThumbnail(row.ThumbnailType, row.ThumbnailId);
    }

    private void OnClick_ListItem(ListItem.ListItemData itemData)
    {
        if (_content != null && itemData is ChallengeTowerListItemData floor) _content.OnSelectFloor(floor.TowerId);
    }
}

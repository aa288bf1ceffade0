/*
 * Lists the parades that run side by side and opens the one that is clicked. UpdateView rebuilds
 * the list from _content.SelectListItemDatas and restarts Co_Time, which refreshes the remaining
 * times once a second. When a listed parade in view runs out, the routine asks the content for new
 * data and ends itself.
 */
using System.Collections;
using Game.Services;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Rows.Advents;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Advent;

/// <summary>Several parades at once: which one to follow?</summary>
public sealed class AdventSelectView : AdventView
{
    [Bind] private Image _imgTitle;
    [Bind] private ListView _parades;

    private Routine? _times;

    public override void Open()
    {
        base.Open();
        Title = LocalText.GetString("Contents_Title_Advent");
        SoundManager.Play_BGM("BGM_Advent_Lobby_Select");
        _ = DataManager.Advent.LoadTitleImg(_imgTitle, "advent_main_title");
        UpdateView();
    }

    public override void UpdateView()
    {
        _parades.Init<AdventSelectListItem>(_content.SelectListItemDatas.Count, UpdateScrollItem);
        _parades.Refill();
        // Stops the previous clock first, so repeated updates do not leave several running.
        StopRoutine(_times);
        _times = StartRoutine(Co_Time());
    }

    private void UpdateScrollItem(AdventSelectListItem row, int index)
    {
        // The data may have become shorter since Init was given its count.
        if (index >= _content.SelectListItemDatas.Count) return;
        row.UpdateView(_content.SelectListItemDatas[index]);
        row.ClickEvent = OnClick_ListItem;
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        if (data is AdventSelectListItem.ItemData parade) _content.OnSelectAdvent(parade.MetaId);
    }

    private IEnumerator Co_Time()
    {
        while (true)
        {
            // Covers just the rows in view, and the minimum guards against a shrunken list: rows 2
            // up to 6 with 5 entries visit 2, 3 and 4.
            for (int i = _parades.FirstRow; i < Math.Min(_parades.EndRow, _content.SelectListItemDatas.Count); i++)
            {
                var left = Util.GetTimeMs(_content.SelectListItemDatas[i].EndAt);
                if (left <= TimeSpan.Zero)
                {
                    // The data may be replaced by this call, so the loop does not go on with its
                    // old index; the next UpdateView starts a new clock.
                    _content.UpdateViewData();
                    yield break;
                }

                var row = _parades.RowAt<AdventSelectListItem>(i);
                if (row != null) row.UpdateTime(left);
            }

            yield return Wait.Seconds(1);
        }
    }
}

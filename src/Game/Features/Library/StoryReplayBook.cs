/*
 * Shows a book from StoryReplayContent: its markers, and the picture, summary and speakers of the
 * current page. Open fills the markers and then calls UpdateView, which draws the page whose
 * marker has IsCurrent set. A click on a marker only tells the content, so the new page appears
 * when UpdateView runs again.
 */
using System.Numerics;
using Game.Services.Texts;
using Game.Stories;
using Game.Ui;
using Game.Ui.Tooltips;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables.Client;

namespace Game.Features.Library;

/// <summary>An open book: markers on the left lead to its pages, the key below tells the story of the one that is shown.</summary>
public sealed class StoryReplayBook : ContentPart<StoryReplayContent>
{
    private const float ToastSeconds = 1.5f;

    [Bind] private Text _txtPageTitle;
    [Bind] private Image _imgResource;
    [Bind] private Text _txtSummary;
    [Bind] private ListView _scrollNPC;
    [Bind] private Button _btnReplay;
    [Bind] private GameObject _iconVideo;
    [Bind] private GameObject _iconStory;
    [Bind] private ListView _scrollBookMark;

    public void Open()
    {
        GameObject.SetActive(true);
        // The row callbacks look into BookMarkDatas by index when they run, while the count is
        // taken now. If the number of markers changes, Open has to run again.
        _scrollBookMark.Init<StoryReplayBookMarkListItem>(
            _content.BookMarkDatas.Count,
            (row, index) => row.UpdateView(_content.BookMarkDatas[index]),
            (_, index) => _content.SelectBookMark(_content.BookMarkDatas[index].Row.Id));
        _scrollBookMark.Refill();
        UpdateView();
    }

    public void Close() => GameObject.SetActive(false);

    public void UpdateView()
    {
        // Comes before the return, so the markers are drawn afresh even when none is current.
        _scrollBookMark.Refresh();
        // With no current marker the page keeps what it showed before.
        if (_content.BookMarkDatas.Find(static mark => mark.IsCurrent) is not { } mark) return;
        var row = mark.Row;
        // Built anew on each update, as the next page may have other speakers and another number
        // of them.
        _scrollNPC.Init<StoryReplayBookNPCListItem>(_content.NPCDatas.Count, (item, index) => item.UpdateView(_content.NPCDatas[index]), ShowName);
        _scrollNPC.Refill();
        _txtPageTitle.Value = LocalText.GetScriptString(row.ScriptTitle);
        _txtSummary.Value = StoryTalkBox.ReplacePlayerName(LocalText.GetScriptString(row.ScriptSummary));
        StoryReplayGroupListItem.ShowPicture(_imgResource, row.ImageResourceName);
        bool isFilm = row.ContentsType == StoryReplayData.Type.Video;
        _iconVideo.SetActive(isFilm);
        _iconStory.SetActive(!isFilm);
        // A locked page's button looks disabled but still takes the click, which then tells what
        // unlocks the page.
        _btnReplay.LooksEnabled = !mark.IsLock;
        _btnReplay.Text = LocalText.GetString(isFilm ? "Story_Replay_Btn_Video_Replay" : "Story_Replay_Btn_Story_Replay");
    }

    protected override void OnStarted() => _btnReplay.Clicked += OnClick_Replay;

    /// <summary>A page that is still to come says what opens it.</summary>
    private void OnClick_Replay()
    {
        // The current marker is looked up again at the click, so this follows the content's choice
        // and not the last drawing.
        if (_content.BookMarkDatas.Find(static mark => mark.IsCurrent) is { IsLock: true } mark)
            ToastManager.ShowSystemMsg(LocalText.GetScriptString(mark.Row.ScriptUnlock), ToastSeconds);
        else _content.ReplayStory();
    }

    private void ShowName(StoryReplayBookNPCListItem item, int index)
    {
        // A speaker without a row in the table gets no tooltip.
        if (MetaTableManager.NpcSpineViewRepository.Get(_content.NPCDatas[index].NPCId) is not { } speaker) return;
        TooltipManager.ShowNameTooltip(StoryTalkBox.ReplacePlayerName(LocalText.GetString(speaker.StrName)), TooltipPivotType.Up);
        var rect = item.Transform.Rect;
        // The point is the middle of the item's width at its rect's Y, turned from the item's own
        // coordinates into the world's.
        TooltipManager.SetPosition(item.Transform.ToWorld(new Vector2(rect.Center.X, rect.Y)));
    }
}

/*
 * Draws a marker as current, locked or open, from the table row and the two flags in its ItemData.
 * Row and lock are fixed when the data is made; only IsCurrent can change later, and the rows must
 * then be refreshed to show it.
 */
using Game.Services.Texts;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables.Client;

namespace Game.Features.Library;

/// <summary>A marker in a book. The one that is open has the colour of the page; a locked one says what opens it.</summary>
public sealed class StoryReplayBookMarkListItem : ListItem<StoryReplayBookMarkListItem.ItemData>
{
    private const float Pale = 0.75f;

    [Bind] private GameObject _imgVideo;
    [Bind] private GameObject _imgStory;
    [Bind] private GameObject _imgLock;
    [Bind] private GameObject _imgSelected;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtCurrent;
    [Bind] private CanvasGroup _look;

    protected override void Show(ItemData data)
    {
        bool isFilm = data.Row.ContentsType == StoryReplayData.Type.Video;
        // Being current wins over the lock: such a marker shows its kind in full strength, though
        // its text still says what unlocks it.
        bool showsLock = data.IsLock && !data.IsCurrent;
        _imgLock.SetActive(showsLock);
        _imgVideo.SetActive(isFilm && !showsLock);
        _imgStory.SetActive(!isFilm && !showsLock);
        _imgSelected.SetActive(data.IsCurrent);
        _txtCurrent.GameObject.SetActive(data.IsCurrent);
        _txtTitle.GameObject.SetActive(!data.IsCurrent);
        _look.Alpha = showsLock ? Pale : 1;
        // Both texts get the same words, as only one of them is visible at a time.
        _txtTitle.Value = _txtCurrent.Value = LocalText.GetScriptString(data.IsLock ? data.Row.ScriptUnlock : data.Row.ScriptBookMarkTitle);
    }

    public sealed class ItemData(StoryReplayData row, bool isLock) : ListItemData
    {
        public StoryReplayData Row { get; } = row;

        public bool IsLock { get; } = isLock;

        /// <summary>
        /// The book draws the first marker for which this is true, so no more than one in a book
        /// should have it.
        /// </summary>
        public bool IsCurrent { get; set; }
    }
}

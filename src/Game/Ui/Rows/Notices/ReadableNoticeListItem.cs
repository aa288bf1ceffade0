/*
 * Gives a notice one of two looks, chosen by its Read flag alone, after the base class has set the
 * texts.
 */
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Ui.Rows.Notices;

/// <summary>A short piece of news, which becomes quiet once it was read.</summary>
public abstract class ReadableNoticeListItem : NoticeListItemBase
{
    [Bind] private GameObject _goActiveBg;
    [Bind] private GameObject _goDeactiveBg;
    [Bind] private Graphic _title;
    [Bind] private Graphic _dateBg;

    // What was read is "active".
    [Bind] private Color _activeInfoFontColor;
    [Bind] private Color _activeDateBgColor;
    [Bind] private Color _deactiveInfoFontColor;
    [Bind] private Color _deactiveDateBgColor;

    protected override void Show(NoticeData data)
    {
        base.Show(data);
        // Both grounds are set each time, one the opposite of the other, so a row can change back
        // to unread as well. Read news takes the "active" ground and colours, unread news the
        // "deactive" ones.
        _goActiveBg.SetActive(data.Read);
        _goDeactiveBg.SetActive(!data.Read);
        _title.Color = data.Read ? _activeInfoFontColor : _deactiveInfoFontColor;
        _dateBg.Color = data.Read ? _activeDateBgColor : _deactiveDateBgColor;
    }
}

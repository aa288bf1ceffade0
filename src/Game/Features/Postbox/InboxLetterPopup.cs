using Game.Ui.Popups;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Postbox;

/// <summary>A letter, opened. The paper is as long as the words need; a very long letter scrolls.</summary>
public abstract class InboxLetterPopup : Popup<InboxContent>
{
    private const float ShortestText = 72;
    private const float LongestPaper = 800;

    [Bind] private Text _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Text _txtSender;
    [Bind] private Text _txtTime;
    [Bind] private Transform _paper;
    [Bind] private ScrollView _scroll;

    public virtual void UpdateView(InboxLetter letter)
    {
        _txtTitle.Value = letter.Title;
        _txtMessage.Value = letter.Message;
        _txtSender.Value = letter.Sender;
        _txtTime.Value = letter.TimeLeft;
        LayoutPass.Run(_txtMessage.GameObject);
        _paper.Height = Math.Min(_paper.Height - _scroll.Transform.Height + Math.Max(_txtMessage.Transform.Height, ShortestText), LongestPaper);
        _scroll.Offset = default;
    }
}

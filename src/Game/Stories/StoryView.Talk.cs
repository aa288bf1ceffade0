/*
 * Shows a page's line in the text box that its row asks for. SetCurrentData calls SetTalkData
 * twice for a page: with null, which clears the last line before the background effect, then with
 * the row after it. The choice stays in _curTalkBox, from which IsTexting and Speaker follow. The
 * running fade stays in _sequence, so that CompleteText, Hide or another fade can end it.
 */
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables.Client;
using static QvMetaTable.Tables.Client.StorySystemData;

namespace Game.Stories;

/// <content>What is said, and the box that it stands in.</content>
public sealed partial class StoryView
{
    [Bind] private CanvasGroup _boardTextBoxes;
    [Bind] private StoryTalkBox _talkBoxDialogue;
    [Bind] private StoryTalkBox _talkBoxNarration;
    [Bind] private StoryTalkBox _talkBoxThink;
    [Bind] private StoryTalkBox _talkBoxShout;
    [Bind] private StoryTalkBox _talkBoxMiniDialogue;
    [Bind] private float _fadeInTextBoxTweenPosY = 20;
    [Bind] private float _fadeInTextBoxTweenTime = 0.2f;

    private StoryTalkBox? _curTalkBox;
    private Sequence? _sequence;

    private bool IsTexting => _curTalkBox != null && _curTalkBox.IsTextWriting;

    /// <summary>
    /// Follows _curTalkBox, so it is right only once the box is chosen: _miniFigure for
    /// MiniDialogue, _figure for any other box or none.
    /// </summary>
    private StoryFigure Speaker => _curTalkBox == _talkBoxMiniDialogue ? _miniFigure : _figure;

    private StoryTalkBox[] TalkBoxes => [_talkBoxDialogue, _talkBoxNarration, _talkBoxThink, _talkBoxShout, _talkBoxMiniDialogue];

    /// <param name="row">Whose line is said; null for silence.</param>
    private void SetTalkData(StorySystemData? row)
    {
        bool hasText = row is not null && (!string.IsNullOrEmpty(row.StrTitle) || !string.IsNullOrEmpty(row.ScriptBody));
        _curTalkBox = row?.SpeechBubbleType switch
        {
            TalkBoxType.Dialogue => _talkBoxDialogue,
            TalkBoxType.Narration => _talkBoxNarration,
            TalkBoxType.Think => _talkBoxThink,
            TalkBoxType.Shout => _talkBoxShout,
            TalkBoxType.MiniDialogue => _talkBoxMiniDialogue,
            _ => null,
        };
        // A row without title and body still selects its box, but the board stays inactive and no
        // fade starts.
        _boardTextBoxes.GameObject.SetActive(hasText && _curTalkBox != null);
        foreach (var box in TalkBoxes) box.GameObject.SetActive(box == _curTalkBox);
        if (row is null || _curTalkBox == null) return;
        if (row.CharSpineId > 0) Speaker.Talk();
        _curTalkBox.ShowSpeaker(row.CharSpineId);
        _curTalkBox.ShowTalkBox(row.StrTitle ?? "", row.ScriptBody ?? "", (int)_targetPlaySpeed, Speaker.EndTalk);
        if (hasText) FadeInTextBox();
    }

    private void CompleteText()
    {
        // Throws when no box is chosen, so call this only while IsTexting holds.
        _curTalkBox!.SkipTexting();
        ResetFadeInTextBoxTween();
    }

    private void FadeInTextBox()
    {
        ResetFadeInTextBoxTween();
        var place = _boardTextBoxes.Transform;
        _boardTextBoxes.Alpha = 0;
        place.AnchoredPosition = new(0, -_fadeInTextBoxTweenPosY);
        _sequence = new Sequence().Append(place.MoveYTo(0, _fadeInTextBoxTweenTime)).Join(_boardTextBoxes.FadeTo(1, _fadeInTextBoxTweenTime));
    }

    private void ResetFadeInTextBoxTween()
    {
        _sequence?.Kill();
        _sequence = null;
        // A fade cut short can leave the board half clear and out of place, so its end state is
        // set here.
        _boardTextBoxes.Alpha = 1;
        _boardTextBoxes.Transform.AnchoredPosition = default;
    }
}

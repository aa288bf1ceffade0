using Game.Ui;
using QvApiModels.Notice;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Widgets;

namespace Game.Features.Notices;

/// <summary>One notice, opened: its picture or its name, its day, and a body of texts, links and pictures.</summary>
public sealed class NoticeInfoDetail : ContentViewBase
{
    [Bind] private Button _btnHide;
    [Bind] private ScrollView _scrollRect;
    [Bind] private NoticeDetailImage _imgTitle;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtDate;

    // What the body is made of. They stay hidden, and are copied behind each other.
    [Bind] private Text _text;
    [Bind] private Button _url;
    [Bind] private NoticeDetailImage _image;

    private readonly List<GameObject> _body = [];

    public void SetBtnHideEvent(Action hide) => _btnHide.SetClick(hide);

    public void Init(TypeNotice notice)
    {
        Clear();
        bool hasPicture = !string.IsNullOrEmpty(notice.TitleImageUrl);
        _imgTitle.GameObject.SetActive(hasPicture);
        _txtTitle.GameObject.SetActive(!hasPicture);
        if (hasPicture) _imgTitle.SetImage(notice.TitleImageUrl!, failed: () => _txtTitle.GameObject.SetActive(true));
        _txtTitle.Value = WithBreaks(notice.TitleText);
        _txtDate.Value = BoardNoticeEvent.DateOf(notice);
        foreach (var part in notice.Contents ?? []) Add(part);
        GameObject.SetActive(true);
        _scrollRect.VerticalPosition = 1;
    }

    /// <summary>Editors write line breaks as two letters.</summary>
    private static string WithBreaks(string? text) => (text ?? "").Replace("\\n", "\n", StringComparison.Ordinal);

    private void Add(ContentsData part)
    {
        switch (part.Type)
        {
            case ContentsType.Text:
                Copy(_text).Value = WithBreaks(part.Data);
                break;
            case ContentsType.Image:
                Copy(_image).SetImage(WithBreaks(part.Data));
                break;
            case ContentsType.Url:
                var link = Copy(_url);
                link.Text = WithBreaks(part.Param);
                link.Clicked += () => Browser.OpenPage(part.Data ?? "");
                break;
        }
    }

    private T Copy<T>(T pattern) where T : Component
    {
        var made = pattern.Copy(_scrollRect.Content.GameObject);
        made.GameObject.SetActive(true);
        _body.Add(made.GameObject);
        return made;
    }

    private void Clear()
    {
        foreach (var part in _body) part.DestroyNow();
        _body.Clear();
    }
}

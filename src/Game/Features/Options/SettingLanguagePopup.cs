using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Items;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Options;

/// <summary>The languages of the game. A tap chooses.</summary>
public sealed class SettingLanguagePopup : Popup<SettingContent>
{
    [Bind] private ListView _loopScrollRect;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var languages = ValidateNationLanguage.GetLocalizeTypes().ConvertAll(static type => new LanguageSelectItem.ItemData(type));
        _loopScrollRect.Init<LanguageSelectItem>(languages.Count, (row, index) =>
        {
            row.UpdateView(languages[index]);
            row.ClickEvent = _ =>
            {
                Close();
                _content.SetLanguage(languages[index].LocalizeType);
            };
        });
        _loopScrollRect.Refill();
    }
}

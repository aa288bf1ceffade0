using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Fates;

/// <summary>A page over which the heroes of a fate stand, in the colour of what they are good for.</summary>
public abstract class FateFigurePage : Page
{
    [Bind] private Image _imgBg;
    [Bind] private Text _txtTitle;
    [Bind] private FateFigureSet _fateFigureSet;

    protected void ShowFate(FateData fate)
    {
        _imgBg.Sprite = SpriteService.GetUnitInfoBg(FateFigureSet.ColorOf(fate.MainGlobalBuffStatType));
        _txtTitle.Value = LocalText.GetString(fate.StrTitle);
        _fateFigureSet.UpdateView(fate, true);
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();
}

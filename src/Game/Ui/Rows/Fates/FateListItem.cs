/*
 * Shows one fate in a list: its figures, a plate coloured by its main stat, its title, a star for
 * each step and a red dot while a reward can be taken. ItemData joins the table row with the
 * player's FateInfo, and Show draws from it alone. A click on the stat icon is passed on through
 * ClickMainStatIcon, and StatPlace gives the icon's position.
 */
using System.Numerics;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Fates;

/// <summary>Heroes who belong together, and how many steps of their fate are done.</summary>
public sealed class FateListItem : ListItem<FateListItem.ItemData>
{
    [Bind] private FateFigureSet _fateFigureSet;
    [Bind] private Image _imgPlate;
    [Bind] private Text _txtTitle;
    [Bind] private Image[] _progressIcons = [];
    [Bind] private HeroStatIcon _mainStatIcon;
    [Bind] private GameObject _goRedDot;

    /// <summary>The player asks what the stat is.</summary>
    [NotInLayout]
    public Action<StatType>? ClickMainStatIcon { get; set; }

    public Vector2 StatPlace => _mainStatIcon.Transform.Position;

    /// <summary>
    /// Null while the row holds no data or data of another type.
    /// </summary>
    public ItemData? FateItemData => Data as ItemData;

    protected override void Show(ItemData data)
    {
        _fateFigureSet.UpdateView(data.MetaData, false);
        _imgPlate.Sprite = AtlasService.GetPlate(FateFigureSet.ColorOf(data.MetaData.MainGlobalBuffStatType));
        _txtTitle.Value = LocalText.GetString(data.MetaData.StrTitle);
        for (int i = 0; i < _progressIcons.Length; i++)
        {
            // The layout fixes how many icons there are, and steps beyond that number get none.
            // With five icons, three steps and one done, the first is gold, the next two are off
            // and the last two are hidden.
            _progressIcons[i].GameObject.SetActive(i < data.ProgressIconCount);
            _progressIcons[i].Sprite = AtlasService.GetCommon(i < data.ProgressCount ? "star_gold_big" : "star_off_big");
        }

        _mainStatIcon.SetData(data.MetaData.MainGlobalBuffStatType, true);
        _goRedDot.SetActive(data.IsRedDot);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Set once at the start; the handler reads the row's data at the time of the click, so it
        // stays right when the row is given another fate.
        _mainStatIcon.ClickEvent = OnClick_MainStatIcon;
    }

    private void OnClick_MainStatIcon()
    {
        // Listeners expect a StatType, so the fate's own enum is converted first. Without data or
        // a listener the click does nothing.
        if (FateItemData is { } data) ClickMainStatIcon?.Invoke(GlobalEnum.ConvertTo<MainGlobalBuffStatType, StatType>(data.MetaData.MainGlobalBuffStatType));
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(FateData row, FateInfo state, int index)
        {
            (Index, MetaData, ProgressCount, ProgressIconCount) = (index, row, state.FateLvCount, state.FateLvData?.Count ?? 0);
            IsRedDot = state.RewardCount > 0;
        }

        public FateData MetaData { get; }

        /// <summary>
        /// Steps done, which is the number of gold stars.
        /// </summary>
        public int ProgressCount { get; }

        /// <summary>
        /// Steps in the player's state, not in the table; a missing list gives 0 and hides all the
        /// stars.
        /// </summary>
        public int ProgressIconCount { get; }

        /// <summary>A step's present waits.</summary>
        public bool IsRedDot { get; }
    }
}

/*
 * Draws the raid boss from a GuildRaidData: field, colour, name, picture, difficulty, level and
 * health. Show sets every widget from the data passed in and keeps nothing between calls, so it
 * has to be called again when the raid changes. Both GuildRaidInfo and GuildRaidEnd show their
 * boss through it.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>The boss on its field: who it is, how far the guild is, and what is left of it.</summary>
public sealed class GuildRaidBossView : ContentViewBase
{
    [Bind] private RawImage _imgField;
    [Bind] private Image _imgColor;
    [Bind] private Image _imgAttribute;
    [Bind] private Text _txtName;
    [Bind] private Image _imgMonster;
    [Bind] private Image _imgFloor;
    [Bind] private Image _imgDifficulty;
    [Bind] private GameObject _goDifficultyEx;
    [Bind] private Text _txtDifficultyEx;
    [Bind] private Text _txtLevel;
    [Bind] private ProgressBar _hp;

    public void Show(GuildRaidData data)
    {
        var color = data.Monster.ColorType;
        _imgField.Texture = TextureService.Get($"Background/Stage/{data.Boss.StageBg}");
        _imgColor.Sprite = AtlasService.GetBlockIcon(color);
        bool usesSymbols = DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;
        // The attribute icon is for players who have symbols switched on. It is hidden otherwise,
        // and its sprite is then left as it was.
        _imgAttribute.GameObject.SetActive(usesSymbols);
        if (usesSymbols) _imgAttribute.Sprite = AtlasService.GetEnemyAttributeIcon(color);
        _txtName.Value = LocalText.GetString(data.Monster.StrName);
        _imgMonster.Sprite = AtlasService.GetRaidMonster(data.Monster.ResourceId, color);
        _imgFloor.Sprite = SpriteService.GetUnitInfoFloor(color);
        _imgDifficulty.Sprite = AtlasService.GetGuildRaidDifficulty(data.Boss.Difficulty);
        _txtDifficultyEx.Value = data.GetDifficultyExString();
        // The text is empty while the level points to neither a harder nor an easier raid, and its
        // frame is hidden then. With a lower bound of 5 and an upper mark of 10, level 4 and level
        // 10 show a text, level 7 none.
        _goDifficultyEx.SetActive(_txtDifficultyEx.Value.Length > 0);
        _txtLevel.Value = LocalText.GetStringFormat("Guild_Raid_Level", data.Level);
        // The bar takes a share, the text the full numbers: 250000 of 1000000 gives 0.25 and
        // "250,000/1,000,000". A maximum of 0 gives an empty bar instead of a division by zero.
        _hp.Jump(data.HealthLeft);
        _hp.Text = string.Create(CultureInfo.InvariantCulture, $"{data.Raid.CurrentHp:N0}/{data.Raid.MaxHp:N0}");
    }
}

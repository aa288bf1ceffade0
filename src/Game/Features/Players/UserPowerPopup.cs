using System.Globalization;
using Game.Data;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Players;

/// <summary>The heroes that make a player strong.</summary>
public sealed class UserPowerPopup : Popup
{
    [Bind] private Text _txtPower;
    [Bind] private Image[] _imgHeroes = [];
    [Bind] private Image[] _imgFrames = [];
    [Bind] private Text[] _txtHeroes = [];

    public void SetData(List<UserPower> powers)
    {
        _txtPower.Value = UserDataManager.GetSumUserTotalPower(powers).ToString("N0", CultureInfo.InvariantCulture);
        for (int i = 0; i < _imgHeroes.Length; i++)
        {
            _txtHeroes[i].GameObject.Parent!.SetActive(i < powers.Count);
            if (i >= powers.Count) continue;
            _imgHeroes[i].Sprite = AtlasService.GetUnitLargeIcon(powers[i].UnitResourceId, ResourceType.Illust, powers[i].UnitCostumeMetaId);
            _imgFrames[i].Sprite = AtlasService.GetUnitSmallFrame(powers[i].Color);
            _txtHeroes[i].Value = powers[i].BattlePower.ToString("N0", CultureInfo.InvariantCulture);
        }
    }
}

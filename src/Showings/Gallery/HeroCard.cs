/*
 * Dresses one card from a hero's path, colour and stars. Show cuts the unit's code and class out
 * of the path, turns the stars into a metal, and builds the sprite names from these parts.
 */
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Gallery;

/// <summary>A hero's card. A tap turns it into the picture of the hero's skill, and back.</summary>
public sealed class HeroCard : Component
{
    /// <summary>
    /// The index is the number of stars, so 1 is wood and 6 is light; more than 6 would run past
    /// the end.
    /// </summary>
    private static readonly string[] Metals = ["", "wood", "leather", "bronze", "silver", "gold", "light"];

    [Bind] private Toggle _card;
    [Bind] private Image _imgSkill;
    [Bind] private Image _imgFace;
    [Bind] private Image _imgFrame;
    [Bind] private Image _imgPlate;
    [Bind] private Image _imgCrest;
    [Bind] private Image _imgClass;
    [Bind] private Text _txtStars;
    [Bind] private Text _txtName;

    /// <param name="hero">With a path such as "Unit/attacker/u001_pip/sd/...".</param>
    public void Show(CastMember hero)
    {
        string[] path = hero.Path.Split('/');
        // "Unit/attacker/u001_pip/sd/..." has "u001_pip" at index 2, which leaves "u001"; a path
        // with fewer than three parts fails here.
        string unit = path[2].Split('_')[0], metal = Metals[hero.Stars];
        _card.IsOn = false;
        _imgSkill.Sprite = Sprites.Find($"Textures/Unit/Skill/{unit}_skill_illust");
        _imgFace.Sprite = Sprites.Find($"{unit}_li_illust");
        _imgFrame.Sprite = Sprites.Find($"card_frame_{hero.Color}_{metal}");
        _imgPlate.Sprite = Sprites.Find($"card_plate_{hero.Color}_{metal}");
        _imgCrest.Sprite = Sprites.Find($"card_crest_{metal}");
        // The switch binds tighter than the plus, so it chooses by path[1] alone: "attacker" gives
        // "unit_class_attack".
        _imgClass.Sprite = Sprites.Find("unit_class_" + path[1] switch { "attacker" => "attack", "defender" => "defence", "puzzler" => "puzzle", _ => "support" });
        _txtStars.Value = new string('★', hero.Stars);
        _txtName.Value = hero.Title;
    }
}

/*
 * Compares the heroes of unit_data with the Roster in both directions, and looks for each of them
 * in fate_data. Rows of the species Player are left out from the start.
 */
using ContentBuilder.Figures.Heroes;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace ContentBuilder.Names;

/// <summary>Heroes whom the painters know otherwise than the tables do, and those whom no fate binds.</summary>
internal static class HeroCheck
{
    /// <summary>
    /// The distance between a row's id and the Roster's number: hero 7 has row 1007.
    /// </summary>
    private const int First = 1000;

    public static IEnumerable<string> Run(MetaTableService tables)
    {
        UnitData[] heroes = [.. tables.UnitRepository.GetValues().Where(static unit => unit.SpeciesType != SpeciesType.Player)];
        HashSet<int> bound = [.. tables.FateRepository.GetValues().SelectMany(static fate => fate.HeroIds).Select(static hero => hero.HeroId)];
        foreach (UnitData hero in heroes)
        {
            string said = $"{hero.ColorType} {hero.ClassType} {hero.BirthGrade}";
            // Has to be worded exactly like the text above, as the two are compared as strings. It
            // is null for a hero that the Roster lacks, and then nothing is compared.
            string? painted = Roster.All.Where(one => one.Number + First == hero.Id).Select(static one => $"{one.Element} {one.Role} Star{one.Stars}").FirstOrDefault();
            if (painted != null && painted != said) yield return $"unit_data, row {hero.Id}: the hero is {said}, and {painted} in Roster.cs";
            if (!bound.Contains(hero.Id)) yield return $"unit_data, row {hero.Id}: no row of fate_data has the hero {hero.Id}";
        }

        // The other direction: Roster numbers that no row reaches once 1000 is taken off its id.
        foreach (Hero hero in Roster.All.ExceptBy(heroes.Select(static row => row.Id - First), static hero => hero.Number))
            yield return $"Lists/heroes.csv: there is no line {hero.Number + First} for {hero.Name}, who is in Roster.cs";
    }
}

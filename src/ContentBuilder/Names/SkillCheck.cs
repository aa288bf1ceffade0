using QvMetaTable;
using QvMetaTable.Tables;

namespace ContentBuilder.Names;

/// <summary>What a skill was to do and never does, because it stands in no set.</summary>
internal static class SkillCheck
{
    public static IEnumerable<string> Run(MetaTableService tables)
    {
        HashSet<string?> named = [.. tables.FunctionSetRepository.GetValues().SelectMany(FunctionsOf)];
        return tables.SkillFunctionRepository.GetValues().Where(row => !named.Contains(row.Id))
            .Select(static row => $"skill_function_data, row {row.Id}, column Id: no row of function_set_data names '{row.Id}', so that it never happens");
    }

    private static string?[] FunctionsOf(FunctionSetData set) =>
        [set.Function1, set.Function2, set.Function3, set.Function4, set.Function5, set.Function6, set.Function7, set.Function8];
}
